namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="GuildWarMatch"/>.</summary>
public sealed class AdminGuildWarWinHistory
{
    public long Season { get; set; }
    public bool Win { get; set; }
}
