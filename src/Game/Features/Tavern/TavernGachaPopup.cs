using Game.Services.Sounds;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Emitters;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Tavern;

/// <summary>
/// Somebody knocks. Over the door shine three stars; each tap lights one more, or shows that it was one of the plainer guests, and the last one
/// opens. A tap ends whatever moves; the skip key leads to those who are new or great, and then to the result.
/// </summary>
public sealed partial class TavernGachaPopup : Popup
{
    private const string LobbyMusic = "BGM_Tavern_Lobby";

    private const int FirstGrade = 3;
    private const int GreatGrade = 5;
    private const float IntroSeconds = 2.4f;
    private const float CoverSeconds = 0.2f;

    [Bind] private GameObject _goIntro;
    [Bind] private Particles _wisps;
    [Bind] private GameObject _goShow;
    [Bind] private ClipPlayer[] _doors = [];
    [Bind] private CanvasGroup _cover;
    [Bind] private GameObject _goWaitInput;
    [Bind] private Button _btnTouch;
    [Bind] private Button _btnSkip;

    private string _music = LobbyMusic;
    private bool _isTapped;
    private bool _isSkipped;
    private int _lastLine = -1;
    private int _grade;

    private bool IsOver => IsGone || !IsOpened;

    /// <summary>It fills the screen at once.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        Tween.KillAll(Transform, true);
    }

    /// <summary>The back key skips like the key.</summary>
    public override bool OnClick_Escape()
    {
        _isSkipped = true;
        return false;
    }

    public override void Close()
    {
        SoundManager.Play_BGM(_music);
        base.Close();
    }

    /// <summary>Completes when everybody has come in.</summary>
    public async Task PlayAsync(IReadOnlyList<TavernReward> guests, bool isTen)
    {
        _music = LobbyMusic;
        _isTapped = _isSkipped = false;
        _goWaitInput.SetActive(false);
        _cover.GameObject.SetActive(false);
        await Stir(guests.Count, isTen);
        foreach (var guest in guests)
        {
            if (IsOver || guest.Unit is not { } unit) break;
            bool isGreat = (int)unit.BirthGrade >= GreatGrade;
            if (!_isSkipped) await Knock(unit);
            if (IsOver) break;
            // Also the one who knocks while the player skips.
            if (!_isSkipped || guest.IsNew || isGreat) await Enter(guest, unit, isGreat);
        }
    }

    public void EventStopPrevAnim()
    {
        for (int i = 0; i < _doors.Length; i++)
            if (i != _grade - 1) _doors[i].GameObject.SetActive(false);
    }

    protected override void OnStarted()
    {
        foreach (var door in _doors) door.Get<TavernGachaMethodParam>()!.Initialize(this);
        _btnTouch.Clicked += () => _isTapped = true;
        _btnSkip.Clicked += () => _isSkipped = true;
    }

    /// <summary>As many wisps leave the kettle as guests are called.</summary>
    private async Task Stir(int count, bool isTen)
    {
        _goIntro.SetActive(false);
        _goShow.SetActive(false);
        _wisps.Burst = new Between(count, count);
        _goIntro.SetActive(true);
        var sound = isTen ? SoundManager.Efx.GachaStartTen : SoundManager.Efx.GachaStartOne;
        SoundManager.PlayUISound(sound);
        await UntilTapOr(IntroSeconds);
        SoundManager.Stop_EfxLoop(sound);

        // Who skips sees no door, and would look into an empty room.
        if (IsOver || _isSkipped) return;
        _goIntro.SetActive(false);
        _goShow.SetActive(true);
    }

    /// <summary>Everybody knocks with three stars, so that only the tap tells who it is.</summary>
    private async Task Knock(UnitData unit)
    {
        int birth = Math.Clamp((int)unit.BirthGrade, 1, _doors.Length);
        for (int grade = FirstGrade; ; grade = Math.Min(grade + 1, birth))
        {
            if (IsOver || _isSkipped) return;
            ShowDoor(grade);
            SoundManager.PlayUISound(grade switch
            {
                4 => SoundManager.Efx.GachaCardChanging4Star,
                GreatGrade => SoundManager.Efx.GachaCardChanging5Star,
                _ => SoundManager.Efx.GachaCardChanging3Star,
            });
            SoundManager.Play_BGM(grade == GreatGrade ? "BGM_Gacha_5Star" : _music);
            await Play(grade, "playidle");
            if (IsOver || _isSkipped) return;
            _ = _doors[grade - 1].Play(ClipOf(grade, "idle"));
            _isTapped = false;
            _goWaitInput.SetActive(true);
            while (!IsOver && !_isTapped && !_isSkipped) await Wait.Frames(1);
            if (IsOver) return;
            _goWaitInput.SetActive(false);
            if (grade != birth) continue;
            SoundManager.PlayUISound(SoundManager.Efx.GachaOpenCard);
            if (!_isSkipped) await Play(grade, "play");
            return;
        }
    }

    /// <summary>The guest's own page, and before it some words of somebody great.</summary>
    private async Task Enter(TavernReward guest, UnitData unit, bool isGreat)
    {
        if (!_cover.GameObject.ActiveSelf) _cover.Alpha = 0;
        _cover.GameObject.SetActive(true);
        if (_cover.Alpha < 1)
        {
            _ = _cover.FadeTo(1, CoverSeconds);
            await Wait.RealSeconds(CoverSeconds);
        }

        var popups = GameService.Instance.PopupManager;
        if (isGreat && MetaTableManager.UnitScriptGroupRepository.Get(unit.UnitDialogScriptId) is { FirstGet: { Length: > 0 } words } script)
        {
            if (guest.IsNew && !string.IsNullOrEmpty(script.FirstGetVoice) && GameService.Instance.GetLocalizeType() == LocalizeType.JPN)
                SoundManager.Play_Voice(script.FirstGetVoice);
            // Who has been here before says what is on their mind, and does not introduce themselves again.
            string line = guest.IsNew ? "" : MetaTableManager.UnitScriptGroupRepository.GetRandomUnitInfoPageScript(script.Id, ref _lastLine, Random.Shared);
            await Popup.UntilClosed(await popups.OpenCommonUnitAppearSpeech(line.Length > 0 ? line : words));
        }

        if (IsOver) return;
        await Popup.UntilClosed(await popups.OpenCommonUnitInfoPopup(unit, true, guest.IsNew));

        // For whoever skips the next guest comes at once.
        if (IsOver || _isSkipped) return;
        _ = _cover.FadeTo(0, CoverSeconds).OnComplete(() => _cover.GameObject.SetActive(false));
    }

    /// <summary>The door itself says when the one before it goes: <see cref="EventStopPrevAnim"/>.</summary>
    private void ShowDoor(int grade)
    {
        _grade = grade;
        _doors[grade - 1].GameObject.SetActive(true);
    }

    private async Task Play(int grade, string what)
    {
        _isTapped = false;
        var door = _doors[grade - 1];
        if (door.Play(ClipOf(grade, what)) is { } clip) await UntilTapOr(clip.Length);
        if (!IsOver) door.JumpToEnd();
    }

    private async Task UntilTapOr(float seconds)
    {
        _isTapped = false;
        double end = Time.UnscaledNow + seconds;
        while (!IsOver && !_isTapped && !_isSkipped && Time.UnscaledNow < end) await Wait.Frames(1);
        _isTapped = false;
    }

    private static string ClipOf(int grade, string what) => $"a_board_tavern_gacha_{(char)('0' + grade)}star_{what}";
}
