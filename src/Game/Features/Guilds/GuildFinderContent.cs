using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Guilds;
using QvMetaTable.Defines;
using GuildRecord = QvApiModels.Guild.Guild;

namespace Game.Features.Guilds;

/// <summary>Guilds to look at: those that the server suggests, or those with a name.</summary>
public abstract class GuildFinderContent : ContentBase
{
    private GuildFinderPage? _view;

    public List<GuildListItem.GuildListItemData> ListItemDatas { get; private set; } = [];

    protected abstract PageId PageId { get; }

    /// <summary>What a guild's popup is opened for.</summary>
    protected abstract GuildInfoContentBase.PopupOpenType Purpose { get; }

    /// <summary>The language whose guilds are suggested when the page opens.</summary>
    protected virtual int Language => OwnLanguage;

    private static int OwnLanguage => (int)GuildDataManager.GuildLangType;

    private static int RecommendCount => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildRecommendationCount);

    private static int SearchCount => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildSearchCount);

    public void SetData(IReadOnlyList<GuildRecord>? guilds) =>
        ListItemDatas = [.. (guilds ?? []).Select(static (guild, index) => new GuildListItem.GuildListItemData(guild, index))];

    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Guild.RecommendGuildAsync(Language, RecommendCount, null) is not { } suggested || IsGone) return;
        SetData(suggested.Guilds);
        await PageManager.OpenPageAsync(PageId, page =>
        {
            _view = (GuildFinderPage)page;
            _view.OnInitialize(this);
        });
    }

    public void OnReqGuildSearch(string name) =>
        _ = NetworkHandler.Guild.SearchGuildAsync(name, SearchCount, answer => Show(answer.Guilds, "Common_Search_Empty"));

    /// <summary>Whoever asks for others wants to understand them.</summary>
    public void OnReqRecommend() =>
        _ = NetworkHandler.Guild.RecommendGuildAsync(OwnLanguage, RecommendCount, answer => Show(answer.Guilds, GuildFinderPage.STR_NONE_LIST_RECOMMEND));

    public void OnReqGuildInfo(long guildId) => _ = NetworkHandler.Guild.GetGuildAsync(guildId, answer =>
    {
        var info = OfScene<GuildInfoContent>();
        info.SetData(answer, Purpose);
        info.OnStartContent();
    });

    private void Show(IReadOnlyList<GuildRecord>? guilds, string emptyKey)
    {
        if (IsGone || _view == null) return;
        SetData(guilds);
        _view.UpdateListView();
        _view.UpdateUIEmptyListView(emptyKey);
    }
}
