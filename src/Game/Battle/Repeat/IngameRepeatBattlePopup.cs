using System.Numerics;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Units;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Repeat;

/// <summary>
/// A bar that stays as long as the troop fights alone, through all scenes. Everything else can be touched as usual, but for the fighters: a finger that
/// rests on one asks who that is, and the battle goes on.
/// </summary>
public sealed class IngameRepeatBattlePopup : Popup<RepeatBattleContent>
{
    [Bind] private Transform _bar;
    [Bind] private Button _btnSleep;
    [Bind] private Button _btnQuit;
    [Bind] private Button _btnSetting;
    [Bind] private Button _btnSkipWait;
    [Bind] private Text _txtState;
    [Bind] private Text _txtCount;
    [Bind] private GameObject _trPlaying;

    /// <summary>Copied for each fighter.</summary>
    [Bind] private LongPress _tooltipBtn;

    /// <summary>Where the bar hangs, where below a defeat, which offers ways to get stronger there, and where on the way, which has something to read.</summary>
    [Bind] private float _usualY;
    [Bind] private float _lostY;
    [Bind] private float _loadingY;

    private readonly List<LongPress> _tooltipBtns = [];
    private RepeatGameMode _mode = null!;
    private Popup? _unitInfoPopup;
    private bool _isLost;

    /// <summary>The bar never closes by a key: it asks whether the run is to stop.</summary>
    public override bool OnClick_Escape()
    {
        if (_content != null) _content.AskStopByUser();
        return false;
    }

    public void StartRepeatBattle(RepeatGameMode mode)
    {
        _mode = mode;
        _btnQuit.Text = mode.Text("Campaign_Auto_Progress_Quit", "RepeatBattle_Popup_Btn_End");
        UpdateCount(0);
        OnLoading();
    }

    public void UpdateCount(int current) => _txtCount.Value = _mode.Text("Campaign_Auto_Progress_Counting", "RepeatBattle_Counting", current, _mode.RequestCount);

    public void OnLoading() => ShowOnTheWay(isFighting: false);

    public void OnStartIngame() => ShowOnTheWay(isFighting: true);

    public void OnFinishedIngame(bool isLost)
    {
        _isLost = isLost;
        Show(isFighting: false, isWaiting: true);
        HangBar(isLost ? _lostY : _usualY);
    }

    /// <summary>After a defeat the same stage comes again.</summary>
    public void ShowCountdown(int seconds) => _txtState.Value = _mode.Text(
        _isLost ? "RepeatBattle_Next_Start" : "Campaign_Auto_Progress_Next_Start", "RepeatBattle_Next_Start", seconds);

    /// <summary>Lays a place to press over everybody who fights in this wave.</summary>
    public void UpdateTooltipButtons(IngameStageManager battle)
    {
        CloseAllTooltipButtons();
        foreach (var unit in battle.TeamManager.GetUnits(TeamType.Card).Concat(battle.TeamManager.GetUnits(TeamType.Field)))
            if (unit.UI is UIUnitView view && view != null) Cover(unit, view.Frame);
    }

    protected override void OnCreated() => NeedDimmed = false;

    protected override void OnStarted()
    {
        _btnSleep.Clicked += GameService.Instance.EchoScreenManager.EnableOnDemand;
        _btnQuit.Clicked += () => OnClick_Escape();
        _btnSetting.Clicked += () => _content.OpenSetting();
        _btnSkipWait.Clicked += () => _content.SkipWait();
    }

    protected override void OnHidden() => CloseAllTooltipButtons();

    private void ShowOnTheWay(bool isFighting)
    {
        _txtState.Value = _mode.Text("Campaign_Auto_Progress_During", "RepeatBattle_During");
        Show(isFighting, isWaiting: false);
        HangBar(isFighting ? _usualY : _loadingY);
    }

    private void Show(bool isFighting, bool isWaiting)
    {
        // In a battle the bar lies below its effects: their names rise above the cards.
        if (_bar.GameObject.Get<Canvas>() is { } layer) layer.OverridesSorting = isFighting;
        _trPlaying.SetActive(!isWaiting);
        _btnSleep.GameObject.SetActive(isFighting);
        _btnSetting.GameObject.SetActive(isFighting || isWaiting);
        _btnSkipWait.GameObject.SetActive(isWaiting);
        CloseAllTooltipButtons();
    }

    private void HangBar(float y) => _bar.AnchoredPosition = _bar.AnchoredPosition with { Y = y };

    private void Cover(UnitBase unit, Transform frame)
    {
        var press = _tooltipBtn.Copy(_tooltipBtn.GameObject.Parent!);
        var (low, high) = (frame.ToWorld(new Vector2(frame.Rect.X, frame.Rect.Y)), frame.ToWorld(new Vector2(frame.Rect.MaxX, frame.Rect.MaxY)));
        press.Transform.Position = (low + high) / 2;
        press.Transform.Size = Vector2.Abs(high - low);
        press.Changed += (isHeld, _) =>
        {
            if (!isHeld) CloseUnitInfoTooltip();
            else if (!unit.IsHpZero) OpenUnitInfoTooltip(unit);
        };
        press.GameObject.SetActive(true);
        _tooltipBtns.Add(press);
    }

    private void CloseAllTooltipButtons()
    {
        foreach (var press in _tooltipBtns)
            if (press != null) press.GameObject.Destroy();
        _tooltipBtns.Clear();
        CloseUnitInfoTooltip();
    }

    /// <summary>The finger stays where it is, below the sheet: that lasts as long as the finger does.</summary>
    private void OpenUnitInfoTooltip(UnitBase unit) => GamePopupManager.Instance.OpenPopup(PopupId.IngameTooltipUnitInfo, popup =>
    {
        _unitInfoPopup = popup;
        popup.GameObject.GetOrAdd<CanvasGroup>().CatchesTouches = false;
        ((IngameTooltipUnitInfoPopup)popup).SetData(unit);
    });

    private void CloseUnitInfoTooltip()
    {
        if (_unitInfoPopup != null && _unitInfoPopup.IsOpened) _unitInfoPopup.Close();
        _unitInfoPopup = null;
    }
}
