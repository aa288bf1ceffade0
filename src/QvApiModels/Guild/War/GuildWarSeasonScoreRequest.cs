namespace QvApiModels.Guild.War;

public sealed class GuildWarSeasonScoreRequest
{
    public long Season { get; set; }
    public List<long>? GuildIdList { get; set; }
}
