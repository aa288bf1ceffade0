using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Islands;

/// <summary>One island, and below it the way over it.</summary>
public sealed class SkyIslandDetailPage : Page<SkyIslandDetailContent>
{
    [Bind] private GameObject _nightBackground;
    [Bind] private GameObject _goIsland;
    [Bind] private Text _txtName;
    [Bind] private Countdown _restTime;
    [Bind] private Button _btnGuide;
    [Bind] private ListView _scrollStageList;
    [Bind] private UITopAP _ap;
    [Bind] private UITopAP _airTicket;

    private GameObject? _model;

    public override PageId GetId() => PageId.SkyIslandDetail;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        UpdateView(_content);
        SetLastStageCenter(_content);
    }

    /// <summary>Also when the player comes back from the troop: the island may have left meanwhile.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _nightBackground.SetActive(SkyNight.IsNow);
        if (_content == null || _content.SkyIslandData is not { } island) return;
        SoundManager.Play_BGM(island.BgmIsland ?? "BGM_SkyIsland");
        long end = _content.ListItemData?.EndTime ?? 0;
        _restTime.Begin(end, () => CallLater(0, _content.ForceRejoin), _ => UIUtils.GetRestTimeAtStringCommonFormat(end));
    }

    protected override void OnCreated()
    {
        _ap.SetData(ApDataManager.DefaultApId);
        _airTicket.SetData(ApDataManager.AirTicketId);
    }

    protected override void OnStarted() => _btnGuide.Clicked += OnClick_Guide;

    private void UpdateView(SkyIslandDetailContent content)
    {
        if (_model != null) _model.Destroy();
        _model = SkyIslandContent.LoadIsland(content.SkyIslandData?.Id ?? 0, _goIsland);
        _btnGuide.GameObject.SetActive(content.ShowGuide);
        _airTicket.GameObject.SetActive(SkyIslandDataManager.IsPaidInTickets(content.SkyIslandData?.Id ?? 0));
        _txtName.Value = LocalText.GetString(content.SkyIslandData?.StrName);
        _scrollStageList.Init<SkyIslandStageListItem>(content.StageListData.Count, (item, index) =>
        {
            item.UpdateView(content.StageListData[index]);
            item.ClickEvent = OnClick_Stage;
        });
        _scrollStageList.Refill();
    }

    /// <summary>The list stays at its start when the last battle was on another island.</summary>
    private void SetLastStageCenter(SkyIslandDetailContent content)
    {
        int last = content.StageListData.FindIndex(static stage => stage.Id == DataManager.SkyIsland.LastPlayedStage);
        if (last >= 0) _scrollStageList.CenterOn(last);
    }

    private void OnClick_Stage(ListItem.ListItemData data)
    {
        if (_content != null && data is SkyIslandStageListItem.SkyIslandStageListItemData { CanPlay: true } stage) _content.OnSelectStage(stage.Id);
    }

    private void OnClick_Guide()
    {
        if (_content != null) _content.OnSelectGuide();
    }

    [Bind] private void OnClick_Back() => Close();
}
