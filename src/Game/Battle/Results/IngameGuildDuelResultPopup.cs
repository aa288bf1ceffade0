using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace Game.Battle.Results;

/// <summary>After a friendly duel: what everybody has done, in the light of three questions.</summary>
public sealed class IngameGuildDuelResultPopup : Popup
{
    private static readonly (string Value1, string Color1, LogValue Log1, string Value2, string Color2, LogValue Log2)[] Categories =
    [
        ("Guild_Duel_Result_Block_Damage", "#FF4D4D", LogValue.NrmDeltaHp, "Guild_Duel_Result_Skill_Damage", "#4FA2FF", LogValue.SkillDeltaHp),
        ("Guild_Duel_Result_Block_Damage_Received", "#A487E5", LogValue.TakeNrmDeltaHp, "Guild_Duel_Result_Skill_Damage_Received", "#EDD37A", LogValue.TakeSkillDeltaHp),
        ("Guild_Duel_Result_Give_Heal", "#C1E963", LogValue.HpRecovery, "Guild_Duel_Result_Receive_Heal", "#43D5AA", LogValue.TakeHpRecovery),
    ];

    [Bind] private Button _backBtn;
    [Bind] private Image _value1Dot;
    [Bind] private Text _value1;
    [Bind] private Image _value2Dot;
    [Bind] private Text _value2;
    [Bind] private IngameGuildDuelResultLog _enemy;
    [Bind] private IngameGuildDuelResultLog _hero;
    [Bind] private ToggleGroup _tabs;
    [Bind] private Text _statRateLocalizeText;
    [Bind] private Image _statRateIcon;

    private BattleLog? _log;
    private IReadOnlyList<UnitBase> _enemies = [];
    private IReadOnlyList<UnitBase> _heroes = [];

    /// <summary>The three questions, in the order of their tabs.</summary>
    public enum Category
    {
        Attack,
        Defence,
        Recovery,
    }

    public void SetLog(bool isWin, IReadOnlyList<UnitBase> enemies, IReadOnlyList<UnitBase> heroes, BattleLog log)
    {
        NeedDimmed = false;
        SoundManager.PlayResultMusic();
        (_enemies, _heroes, _log) = (enemies, heroes, log);
        var guild = DataManager.Guild;
        _enemy.Init(!isWin, guild.SelectGuildDuelUser?.NickName ?? "", guild.DuelOpponentIngamePower, enemies);
        _hero.Init(isWin, DataManager.User.User?.Nickname ?? "", guild.DuelMyIngamePower, heroes);

        // The sign is that of the chosen field. Its name is that of another contest.
        _statRateLocalizeText.Value = LocalText.GetString("Guild_Duel_Title");
        _statRateIcon.Sprite = AtlasService.GetGuildDuelStatRate(Util.GetGuildDuelStatRateData()?.IconName);
        _tabs.SelectQuietly((int)Category.Attack);
        SetSlot((int)Category.Attack);
    }

    public override bool OnClick_Escape()
    {
        Leave();
        return true;
    }

    /// <summary>The key lies over the cards, whose last tap may come late.</summary>
    protected override void OnStarted() => _backBtn.Clicked += () =>
    {
        if (HasHadFirstLook) Leave();
    };

    /// <summary>It covers the whole screen, so it is there at once.</summary>
    protected override void Arrive() { }

    /// <summary>The bars of all ten have one measure, so that they can be compared.</summary>
    [Bind]
    private void SetSlot(int category)
    {
        if (_log == null || category < 0) return;
        var (value1, color1, log1, value2, color2, log2) = Categories[category];
        (_value1.Value, _value1Dot.Color) = (LocalText.GetString(value1), Color.Parse(color1));
        (_value2.Value, _value2Dot.Color) = (LocalText.GetString(value2), Color.Parse(color2));
        long[] first = Values(log1), second = Values(log2);
        long max = first.Concat(second).DefaultIfEmpty().Max();
        _enemy.SetData(_value1Dot.Color, _value2Dot.Color, first.AsSpan(0, _enemies.Count), second.AsSpan(0, _enemies.Count), max);
        _hero.SetData(_value1Dot.Color, _value2Dot.Color, first.AsSpan(_enemies.Count), second.AsSpan(_enemies.Count), max);

        long[] Values(LogValue value) => [.. _enemies.Concat(_heroes).Select(unit => _log.Get(ExtractType.Total, unit.UId, value))];
    }

    private void Leave() => ResultShow.Leave(this, static scene => scene.ToLobbyContent());
}
