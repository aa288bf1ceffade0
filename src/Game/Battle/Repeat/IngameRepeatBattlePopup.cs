using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Repeat;

/// <summary>A bar that stays as long as the troop fights alone, through all scenes. Everything else can be touched as usual.</summary>
public sealed class IngameRepeatBattlePopup : Popup<RepeatBattleContent>
{
    [Bind] private Button _btnSleep;
    [Bind] private Button _btnQuit;
    [Bind] private Button _btnSetting;
    [Bind] private Button _btnSkipWait;
    [Bind] private Text _txtState;
    [Bind] private Text _txtCount;
    [Bind] private GameObject _trPlaying;

    /// <summary>The bar never closes by a key: it asks whether the run is to stop.</summary>
    public override bool OnClick_Escape()
    {
        if (_content != null) _content.AskStopByUser();
        return false;
    }

    public void UpdateCount(RepeatGameMode mode, int current)
    {
        _btnQuit.Text = mode.Text("Campaign_Auto_Progress_Quit", "RepeatBattle_Popup_Btn_End");
        _txtState.Value = mode.Text("Campaign_Auto_Progress_During", "RepeatBattle_During");
        _txtCount.Value = mode.Text("Campaign_Auto_Progress_Counting", "RepeatBattle_Counting", current, mode.RequestCount);
    }

    public void OnLoading() => Show(isFighting: false, isWaiting: false);

    public void OnStartIngame() => Show(isFighting: true, isWaiting: false);

    public void OnFinishedIngame() => Show(isFighting: false, isWaiting: true);

    public void ShowCountdown(RepeatGameMode mode, int seconds) => _txtState.Value = mode.Text("Campaign_Auto_Progress_Next_Start", "RepeatBattle_Next_Start", seconds);

    protected override void OnCreated() => NeedDimmed = false;

    protected override void OnStarted()
    {
        _btnSleep.Clicked += GameService.Instance.EchoScreenManager.EnableOnDemand;
        _btnQuit.Clicked += () => OnClick_Escape();
        _btnSetting.Clicked += () => _content.OpenSetting();
        _btnSkipWait.Clicked += () => _content.SkipWait();
    }

    private void Show(bool isFighting, bool isWaiting)
    {
        _trPlaying.SetActive(!isWaiting);
        _btnSleep.GameObject.SetActive(isFighting);
        _btnSetting.GameObject.SetActive(isFighting || isWaiting);
        _btnSkipWait.GameObject.SetActive(isWaiting);
    }
}
