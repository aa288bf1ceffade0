using System.Numerics;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Towers;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Tower;

/// <summary>The tower, in which the player climbs floor by floor until the season ends.</summary>
public sealed partial class ChallengeTowerPage : Page<ChallengeTowerContent>
{
    /// <summary>So many rows lie before one picture of clouds.</summary>
    private const int RowsPerCloud = 6;
    private const int MinCloudCount = 2;

    /// <summary>How much higher than in the middle the next floor but one stands, so that no prize looks out beside the title.</summary>
    private const float AboveMiddle = 35;

    /// <summary>Clouds are far away.</summary>
    private const float CloudSpeed = 0.2f;

    /// <summary>While this festival lasts, the sky round the tower celebrates too.</summary>
    private const int HolloweenEventId = 13;

    [Bind] private UITopAP _ap;
    [Bind] private Countdown _leftTime;
    [Bind] private ListView _loopScroll;
    [Bind] private ListView _loopScrollCloud;
    [Bind] private Image _imgHolloween;
    [Bind] private Text _txtFoorCurrentStage;
    [Bind] private Button _arrowTop;
    [Bind] private Button _arrowBottom;

    public override PageId GetId() => PageId.ChallengeTower;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        int count = _content.ChallengeTowerListItemDatas.Count;
        _loopScrollCloud.Init<CanvasGroup>(Math.Max(count / RowsPerCloud, MinCloudCount), static (_, _) => { });
        _loopScrollCloud.Refill();
        _loopScroll.Init<ChallengeTowerListItem>(count, UpdateScrollItem);
        _loopScroll.Refill();
        MoveCell(_content.CurrentStageId);
        _txtFoorCurrentStage.Value = LocalText.GetStringFormat("Tower_Stage_Info_Floor", MetaTableManager.TowerRepository.Get(_content.CurrentStageId)?.StageNum);
        _ap.SetData(DataManager.GameMode.NeedCurrencyId);
        _imgHolloween.Enabled = !DataManager.Event.IsEndEvent(HolloweenEventId, 0);
        ShowPlayer();
        StartUpdateLeftTime();
    }

    /// <summary>Also when the player comes back from a later page: the season may have ended there.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_ChallengeTower");
        _loopScroll.Refresh();
        StartUpdateLeftTime();
    }

    public override void Close()
    {
        _leftTime.Stop();
        if (_content != null) _content.OnEndContent();
        base.Close();
    }

    /// <summary>Shows the tower around a floor. The one above it stands in the middle, because that is where the player wants to go.</summary>
    public void MoveCell(int targetStageId)
    {
        if (_content != null)
        {
            _loopScroll.CenterOn(_content.GetListItemIndexByStageId(targetStageId + 1));
            _loopScroll.Offset += new Vector2(0, AboveMiddle);
        }

        FollowScroll();
    }

    protected override void OnStarted() => _loopScroll.Scrolled += FollowScroll;

    /// <summary>The end is told in the next frame: until then the page may still be opening.</summary>
    private void StartUpdateLeftTime() => _leftTime.Begin(
        DataManager.ChallengeTower.SeasonEndTime,
        () => CallLater(0, () =>
        {
            if (_content != null) _content.OnSeasonEnd();
        }),
        static left => UIUtils.GetRemainingDateString2(left));

    /// <summary>Far clouds follow slowly, and an arrow leads back to the next floor when that has left the screen.</summary>
    private void FollowScroll()
    {
        if (_content == null) return;
        _loopScrollCloud.VerticalPosition = 1 - (CloudSpeed * (1 - _loopScroll.VerticalPosition));
        int next = _content.GetListItemIndexByStageId(_content.CurrentStageId);
        bool isSeen = _loopScroll.RowAt<ChallengeTowerListItem>(next) != null;
        bool isAbove = next * _loopScroll.Row!.Transform.Height < _loopScroll.Offset.Y;
        _arrowTop.GameObject.SetActive(!isSeen && isAbove);
        _arrowBottom.GameObject.SetActive(!isSeen && !isAbove);
    }

    [Bind]
    private void OnClick_ScrollCenter()
    {
        if (_content != null) MoveCell(_content.CurrentStageId);
    }

    [Bind]
    private void OnClick_StartBattle()
    {
        if (_content != null) _content.OnStartBattle();
    }

    [Bind] private void OnClick_Guide() => ChallengeTowerContent.OnOpenGuide();

    [Bind] private void OnClick_Ranking() => ChallengeTowerContent.OnOpenRanking();

    [Bind] private void OnClick_MainReward() => ChallengeTowerContent.OnOpenMainRewards();

    [Bind] private void OnClick_Close() => Close();
}
