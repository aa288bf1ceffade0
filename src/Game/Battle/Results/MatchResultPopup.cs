using Game.Services.Sounds;
using Game.Shell;
using Game.Stories;
using Game.Ui.Popups;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>The end of a match against another player: the troop cheers or sleeps, and the key comes when that has been seen.</summary>
public abstract class MatchResultPopup : Popup
{
    [Bind] private Button _btnSkip;
    [Bind] private GameObject _trWin;
    [Bind] private GameObject _trLose;
    [Bind] private IngameResultPopupSpineSet _spineWin;
    [Bind] private IngameResultPopupSpineSet _spineFail;
    [Bind] private ClipPlayer[] _animations;
    [Bind] private IngameResultTitleUI _title;

    protected IngameResultTitleUI Title => _title;

    /// <summary>The key hurries what still moves, and then says yes.</summary>
    public override bool OnClick_Escape()
    {
        if (GameService.Instance.TutorialManager.IsPlaying(TutorialType.InGame)) return false;
        if (!Hurry()) Leave();
        return false;
    }

    /// <summary>Back to where the match was begun.</summary>
    protected abstract void Leave();

    protected void Show(bool isWon, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        NeedDimmed = false;
        GameObject.SetActive(true);
        _trWin.SetActive(isWon);
        _trLose.SetActive(!isWon);
        (isWon ? _spineWin : _spineFail).Show(heroes);
        Play(isWon ? "Ingame_Result_Win" : "Ingame_Result_lose");
        SoundManager.PlayResultMusic();
    }

    protected static void Play(string sound) => SoundManager.Play_SoundClip("Sounds/Ingame/", sound);

    protected override void OnCreated()
    {
        _trWin.SetActive(false);
        _trLose.SetActive(false);
        _btnSkip.Clicked += () =>
        {
            if (HasHadFirstLook) Hurry();
        };
    }

    /// <summary>It covers the whole screen, so it is there at once.</summary>
    protected override void Arrive() { }

    /// <summary>Whatever still moves comes to its end. False: nothing did.</summary>
    private bool Hurry()
    {
        bool isMoving = false;
        foreach (var animation in _animations)
        {
            if (!animation.IsPlaying()) continue;
            animation.JumpToEnd();
            isMoving = true;
        }

        return isMoving;
    }
}
