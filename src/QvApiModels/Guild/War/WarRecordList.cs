namespace QvApiModels.Guild.War;

public sealed class WarRecordList
{
    public bool Victory { get; set; }
    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
}
