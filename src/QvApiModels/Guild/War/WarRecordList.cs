/*
 * Tells the outcome by a flag, separate from both sides' victory points.
 */
namespace QvApiModels.Guild.War;

/// <summary>One past war.</summary>
public sealed class WarRecordList
{
    public bool Victory { get; set; }
    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
}
