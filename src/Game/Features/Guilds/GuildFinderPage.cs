using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>A list of guilds with a field for names. Other suggestions can be asked for every two seconds.</summary>
public abstract class GuildFinderPage : Page<GuildFinderContent>
{
    public const string STR_NONE_LIST_RECOMMEND = "Guild_FoundationJoin_Recommendation_NoFind";

    private const float FadeDelay = 0.05f, FadeSeconds = 0.2f, SecondsBetweenSuggestions = 2;

    [Bind] private InputField _inputGuildSearch;
    [Bind] private Button _btnGuildSearch;
    [Bind] private Button _btnRecommend;
    [Bind] private Button _btnBack;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _goUIEmptyListView;

    private Sequence? _fade;
    private bool _isNoRecommend;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<GuildListItem>(_content.ListItemDatas.Count, UpdateScrollItem);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _fade?.Kill();
        _loopScroll.Refill();
        _isNoRecommend = false;
        ForgetSearch();
        UpdateUIEmptyListView(STR_NONE_LIST_RECOMMEND);
    }

    public override void Close()
    {
        _fade?.Kill();
        base.Close();
    }

    public void UpdateListView()
    {
        _fade?.Kill();
        _loopScroll.SetCount(_content.ListItemDatas.Count);
        _loopScroll.Refill();
        FadeIn();
    }

    /// <summary>Says why the list is empty, if it is.</summary>
    public void UpdateUIEmptyListView(string key)
    {
        _goUIEmptyListView.SetActive(_content != null && _content.ListItemDatas.Count == 0);
        _goUIEmptyListView.UpdateView(key);
    }

    protected override void OnStarted()
    {
        _inputGuildSearch.Placeholder = LocalText.GetString("Guild_Search_Box_Default");
        _inputGuildSearch.Changed += text => _btnGuildSearch.LooksEnabled = text.Length > 0;
        _inputGuildSearch.Submitted += _ => OnClick_GuildSearch();
        _btnGuildSearch.Clicked += OnClick_GuildSearch;
        _btnRecommend.Clicked += OnClick_Recommend;
        _btnBack.Clicked += () => OnClick_Escape();
    }

    private void OnClick_GuildSearch()
    {
        if (_inputGuildSearch.Value.Length > 0) _content.OnReqGuildSearch(_inputGuildSearch.Value);
    }

    private void OnClick_Recommend()
    {
        if (_isNoRecommend)
        {
            ToastManager.ShowSystemMsgStringId("Guild_FoundationJoin_Recommendation_NoFind_Toast");
            return;
        }

        ForgetSearch();
        _isNoRecommend = true;
        CallLater(SecondsBetweenSuggestions, () => _isNoRecommend = false);
        _content.OnReqRecommend();
    }

    /// <summary>What is suggested was not found by the name that may still stand there.</summary>
    private void ForgetSearch()
    {
        _inputGuildSearch.Value = "";
        _btnGuildSearch.LooksEnabled = false;
    }

    private void UpdateScrollItem(GuildListItem row, int index)
    {
        if (_content == null || index >= _content.ListItemDatas.Count) return;
        // A row may come back from a fade that was cut short.
        row.Get<CanvasGroup>()!.Alpha = 1;
        row.UpdateView(_content.ListItemDatas[index]);
        row.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data) => _content.OnReqGuildInfo(((GuildListItem.GuildListItemData)data).GuildId);

    /// <summary>The new rows come one after the other.</summary>
    private void FadeIn()
    {
        var fade = new Sequence();
        fade.AppendInterval(FadeDelay);
        for (int i = _loopScroll.FirstRow; i < _loopScroll.EndRow; i++)
        {
            var row = _loopScroll.RowAt<GuildListItem>(i);
            if (row == null) continue;
            var group = row.Get<CanvasGroup>()!;
            group.Alpha = 0;
            fade.Append(group.FadeTo(1, FadeSeconds).SetEase(QvEngine.Ease.OutQuad));
        }

        _fade = fade;
    }
}
