using System.Collections;
using System.Globalization;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>How a boss has come out of a raid. What the troop did to him is counted up; a tap ends the counting, and then the key appears.</summary>
public abstract class RaidResultPopup : Popup
{
    private const float KeyDelay = 0.5f;

    [Bind] private GameObject _goWon;
    [Bind] private SkeletonGraphic _sgEx;
    [Bind] private Text _stepTxt;
    [Bind] private ProgressBar _hpSlider;
    [Bind] private Image _colorSpr;
    [Bind] private Text _nameTxt;
    [Bind] private CountingText _totalDmgTxt;
    [Bind] private Button _btnSkip;
    [Bind] private Button _btnClose;

    private long _damage;
    private bool _isHurried;
    private bool _isCounted;
    private bool _canLeave;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_SoundClip("Sounds/Ingame/", "Ingame_Result_Guild_Raid");
        SoundManager.PlayResultMusic();
        StopAllRoutines();
        StartRoutine(Count());
    }

    /// <summary>The key ends the counting, and then leads back.</summary>
    public override bool OnClick_Escape()
    {
        if (_btnClose.GameObject.ActiveSelf) _btnClose.Click();
        else Hurry();
        return true;
    }

    /// <param name="level">How strong he was.</param>
    /// <param name="damage">What he has lost in this battle.</param>
    protected void SetInfo(RaidBoss boss, int level, long damage)
    {
        _goWon.SetActive(boss.IsBeaten);
        GameUtils.SetMonsterSpine(_sgEx, boss.MetaId);
        string mood = boss.IsBeaten ? "sleepy" : "paralyzed";
        if (_sgEx.HasAnimation(mood)) _sgEx.Play(mood);
        _stepTxt.Value = LocalText.GetStringFormat("Guild_Raid_Level", level);
        _colorSpr.Sprite = AtlasService.GetIngameBlockIcon(IngameUtil.FromColorTypeToBlockType(boss.ColorType), BlockTypeExt.Normal, 0);
        _nameTxt.Value = LocalText.GetString(MetaTableManager.MonsterRepository.Get(boss.MetaId)?.StrName);
        _hpSlider.Value = boss.HpPct;
        _hpSlider.Text = string.Create(CultureInfo.InvariantCulture, $"{boss.CurrentHp:N0}/{boss.MaxHp:N0}");
        _damage = damage;
        _isHurried = _isCounted = _canLeave = false;
        _btnClose.GameObject.SetActive(false);
        _btnSkip.GameObject.SetActive(true);
    }

    /// <summary>Nothing more is to be seen after the counting, so that the key may lead back.</summary>
    public void SetCloseButton()
    {
        _canLeave = true;
        _btnClose.GameObject.SetActive(_isCounted);
    }

    protected override void OnStarted()
    {
        _btnSkip.Clicked += () =>
        {
            if (HasHadFirstLook) Hurry();
        };
        _btnClose.Clicked += ToLobby;
    }

    /// <summary>Lets the numbers run. All take as long as the damage.</summary>
    protected virtual void StartCounting(float seconds) => CountUp(_totalDmgTxt, 0, _damage, seconds);

    protected virtual void EndCounting() => _totalDmgTxt.Jump(_damage);

    protected static void CountUp(CountingText text, long from, long to, float seconds)
    {
        text.Seconds = seconds;
        text.Jump(from);
        text.Value = to;
    }

    protected void ToLobby() => ResultShow.Leave(this, static scene => scene.ToLobbyContent());

    private void Hurry() => _isHurried = true;

    private IEnumerator Count()
    {
        const float Seconds = 1;
        StartCounting(Seconds);
        for (float passed = 0; passed < Seconds + KeyDelay && !_isHurried; passed += Time.Delta) yield return null;
        EndCounting();
        _btnSkip.GameObject.SetActive(false);
        _isCounted = true;
        _btnClose.GameObject.SetActive(_canLeave);
    }
}
