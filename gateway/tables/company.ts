import type { Database } from '../database'
import { storedPassword } from '../passwords'

/** The company's organisation and people. */
export function makeCompany(db: Database) {
  db.define(`
    create table orgunit (id text primary key, objname text, pid text, typeid text default '', dsporder integer default 0);
    create table humres (
      id text primary key, objname text, objno text, loginname text, password text, orgid text, seclevel integer default 30,
      mainstationdesc text default '', headerurl text default '', tel2 text default '', genderdesc text default '',
      clientid text default '', opstype text default ''
    );
    create view v_person as select h.*, o.objname as orgidDesc from humres h join orgunit o on o.id = h.orgid;
  `)
  const password = storedPassword('demo1234')
  db.insert('orgunit', [{ id: '2c91a0302a8f38f1012a8f5a01000001', objname: '云桥涂料', pid: '' }])
  db.insert('humres', [
    {
      id: '2c91a0302a8f38f1012a8f5a02000002',
      objname: '周敏',
      objno: '10002',
      loginname: 'demo',
      password,
      orgid: '2c91a0302a8f38f1012a8f5a01000001',
      seclevel: 70,
    },
    {
      id: '2c91a0302a8f38f1012a8f5a02000003',
      objname: '林浩',
      objno: '10003',
      loginname: 'clerk',
      password,
      orgid: '2c91a0302a8f38f1012a8f5a01000001',
      seclevel: 40,
    },
  ])
}
