/*
 * Holds a mail template, with string keys in place of the title, sender and body themselves, next
 * to its type, expiry, collectible flag and reward row.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The text of a mail that the server sends.</summary>
[CsvObject]
public sealed class MailData
{
    [Plain] public int TemplateId { get; init; }
    public bool IsCollectible { get; init; }
    public int ExpireTime { get; init; }
    public MailType MailType { get; init; }
    [RowKey("reward_data")] public int RewardIndex { get; init; }
    [StringKey] public string? StrTitle { get; init; }
    [StringKey] public string? StrSender { get; init; }
    [StringKey] public string? StrBody { get; init; }
}
