using Game.Ui.Pages;

namespace Game.Features.Guilds;

/// <summary>For members who want to know what other guilds there are.</summary>
public sealed class GuildSearchContent : GuildFinderContent
{
    protected override PageId PageId => PageId.GuildSearch;

    protected override GuildInfoContentBase.PopupOpenType Purpose => GuildInfoContentBase.PopupOpenType.Info;

    protected override int Language => DataManager.Guild.Guild?.Language ?? base.Language;
}
