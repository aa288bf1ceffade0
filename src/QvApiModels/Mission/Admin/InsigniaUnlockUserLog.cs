/*
 * Pairs a user's running count for one object with an unlock flag, as plain data. Unlocked is
 * stored, not computed from AccCount and ObjectValue, so whoever fills the record must keep them
 * consistent.
 */
namespace QvApiModels.Mission.Admin;

/// <summary>Data of the mission service as an administration tool sees it.</summary>
public sealed class InsigniaUnlockUserLog
{
    public long UserId { get; set; }
    public string? Type { get; set; }
    public int MetaId { get; set; }
    public string? Object { get; set; }
    public int ObjectId { get; set; }
    public long ObjectValue { get; set; }
    public long AccCount { get; set; }
    public bool Unlocked { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
    public DateTimeOffset UpdatedAt { get; set; }
    public int RowVersion { get; set; }
}
