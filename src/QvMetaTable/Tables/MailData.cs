using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>The text of a mail that the server sends.</summary>
[CsvObject]
public sealed class MailData
{
    public int TemplateId { get; init; }
    public bool IsCollectible { get; init; }
    public int ExpireTime { get; init; }
    public MailType MailType { get; init; }
    public int RewardIndex { get; init; }
    public string? StrTitle { get; init; }
    public string? StrSender { get; init; }
    public string? StrBody { get; init; }
}
