using Game.Ui.Pages;

namespace Game.Features.Guilds;

/// <summary>Other guilds, to look at.</summary>
public sealed class GuildSearchPage : GuildFinderPage
{
    public override PageId GetId() => PageId.GuildSearch;
}
