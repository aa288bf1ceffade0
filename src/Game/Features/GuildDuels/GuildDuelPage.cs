/*
 * Lists the guild members who can be challenged and leads to their defence or to the player's own.
 * OnInitialize draws what the content already holds; a later Open without it asks the server again
 * through ForceRefresh. The refresh button takes the same path, but is held back for FreshSeconds
 * after a click. The rows are read from the content's ItemDatas by index, so UpdateView has to
 * follow each change of that list.
 */
using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildDuels;

/// <summary>The fellow members and their defences. It looks again whenever the player comes back to it.</summary>
public sealed class GuildDuelPage : Page<GuildDuelContent>
{
    /// <summary>How long the list counts as fresh when the player has asked for it.</summary>
    private const float FreshSeconds = 3;

    [Bind] private Button _btnBack;
    [Bind] private Button _btnSetDefence;
    [Bind] private Button _btnRefresh;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _empty;

    /// <summary>
    /// Set by OnInitialize and used up by the next Open, which then makes no request of its own.
    /// </summary>
    private bool _isInit;
    /// <summary>
    /// While it is true, clicks on the refresh button are ignored.
    /// </summary>
    private bool _isFresh;

    public override PageId GetId() => PageId.GuildDuel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _isInit = true;
        // Starts with no rows; UpdateView sets the real count right after.
        _loopScroll.Init<GuildDuelListItem>(0, UpdateItem);
        _loopScroll.Refill();
        UpdateView();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Guild_Lobby");
        if (!_isInit) _ = ForceRefresh();
        // Clearing _isFresh too lets the refresh button work at once when the player comes back.
        _isInit = _isFresh = false;
    }

    public void UpdateView()
    {
        _loopScroll.SetCount(_content.ItemDatas.Count);
        _loopScroll.Refresh();
        _empty.SetActive(_content.ItemDatas.Count == 0);
        _empty.UpdateView("Guild_Duel_Nobody");
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        // The lambda reads _content at the click, not when the handler is added.
        _btnSetDefence.Clicked += () => _content.OnStartSetDefenceDeck();
        _btnRefresh.Clicked += OnClick_Refresh;
    }

    private void OnClick_Refresh()
    {
        if (_isFresh) return;
        _isFresh = true;
        CallLater(FreshSeconds, () => _isFresh = false);
        _ = ForceRefresh();
    }

    private async Task ForceRefresh()
    {
        // The page may be destroyed while the answer is on its way, hence the second check. After
        // a failed request the old rows stay.
        if (await _content.RequestDuelUsers() && this != null) UpdateView();
    }

    private void UpdateItem(GuildDuelListItem row, int index)
    {
        row.UpdateView(_content.ItemDatas[index]);
        row.ClickEvent = OnClick_item;
    }

    private void OnClick_item(ListItem.ListItemData data)
    {
        if (data is GuildDuelListItem.ItemData { DuelUser: var user }) _content.OnStartDefenceInfo(user);
    }
}
