/*
 * Reads mail_data and keys it by TemplateId, so a mail text is looked up by its template number.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The texts of the server's mails.</summary>
public sealed class MailRepository : QvDictRepository<MailData, int>
{
    public override string TableFileName => "mail_data";

    protected override int KeySelector(MailData row) => row.TemplateId;
}
