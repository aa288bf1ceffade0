/*
 * Shows one unit's name, class, stars, skills, values and status effects, and keeps them current
 * while the battle runs. SetData fills in everything. After that OnFrame compares a fresh State
 * with the one last shown: a new MetaId fills in everything again, any other difference only runs
 * ShowNow, and a unit without a view closes the popup. Whatever ShowNow is to keep up to date must
 * therefore be part of State, or its change goes unnoticed.
 */
using System.Globalization;
using Game.Battle.Units;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Battle.Hud;

/// <summary>
/// Who somebody in the battle is, and how they are just now. The battle goes on below it, so it follows what happens; no touch goes through it, so that
/// nobody uses a skill who only wanted to put it away.
/// </summary>
public sealed class IngameTooltipUnitInfoPopup : Popup
{
    /// <summary>Without skills and effects: head, values and rims.</summary>
    private const float LeastHeight = 242;
    /// <summary>
    /// Leaves 622 - 242 = 380 for the column of skills and effects before the window stops growing.
    /// </summary>
    private const float MostHeight = 622;

    [Bind] private Transform _window;
    [Bind] private Button _btnBeside;
    [Bind] private GameObject _leftTurnParent;
    [Bind] private Text _leftTurn;
    [Bind] private Text _name;
    [Bind] private Image _classBg;
    [Bind] private Image _classIcon;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private Text _atk;
    [Bind] private Text _atkDif;
    [Bind] private Text _def;
    [Bind] private Text _defDif;
    [Bind] private Text _hp;
    [Bind] private Text _hpDif;
    [Bind] private ScrollView _goSkillInfo;
    [Bind] private Column _skills;
    [Bind] private UnitSkillView _activeSkillLayout;
    [Bind] private UnitSkillView _normalSkillLayout;
    [Bind] private UnitSkillView _passive1SkillLayout;
    [Bind] private UnitSkillView _passive2SkillLayout;
    [Bind] private UnitSkillView _awakenSkillLayout;
    [Bind] private GameObject _statusEffectsLayout;
    [Bind] private UILayoutContainer _statusEffectList;
    [Bind] private Color _valuePlusDiff;
    [Bind] private Color _valueMinusDiff;

    /// <summary>
    /// Null until SetData. OnFrame closes the popup while it is null, so the data has to be there
    /// before the first frame.
    /// </summary>
    private UnitBase? _unit;
    /// <summary>
    /// Written only by ShowNow, so it matches what the texts say.
    /// </summary>
    private State _shown;

    /// <summary>Large numbers get short, and never less than they are.</summary>
    public static string ToShortHp(float value)
    {
        // Each step begins at a hundred times its divisor, so a shortened number starts out with
        // three digits: 99999 stays as it is, and 100000 becomes 100k.
        var (part, sign) = value switch
        {
            >= 1e11f => (1e9, "b"),
            >= 1e8f => (1e6, "m"),
            >= 1e5f => (1e3, "k"),
            _ => (1, ""),
        };
        // Rounding up makes 100001 read 101k.
        return Math.Ceiling(value / part).ToString("0", CultureInfo.InvariantCulture) + sign;
    }

    public void SetData(UnitBase unit)
    {
        _unit = unit;
        // Also runs when OnFrame finds a new MetaId, so the new skills are seen from the top.
        _goSkillInfo.Offset = default;
        ShowHead(unit);
        ShowSkills(unit);
        // Comes last because it measures the column that ShowSkills has just filled and sets the
        // window's height by it.
        ShowNow(unit);
    }

    protected override void OnCreated() => NeedDimmed = false;

    protected override void OnStarted() => _btnBeside.Clicked += Close;

    protected override void OnFrame()
    {
        // An enemy leaves with its wave.
        if (_unit is null || _unit.UI == null) Close();
        else if (_unit.MetaId != _shown.MetaId) SetData(_unit); // a raid's boss has risen as the next one
        else if (State.Of(_unit) != _shown) ShowNow(_unit);
    }

    private void ShowHead(UnitBase unit)
    {
        // The name belongs to the view, not to the unit; a view that is no UIUnitView leaves it
        // empty.
        _name.Value = unit.UI is UIUnitView view ? view.Name : "";
        _classBg.Sprite = AtlasService.GetUnitColor(unit.ColorType);
        _classIcon.Sprite = AtlasService.GetUnitInfoClass(unit.ClassType);
        _starGrade.SetStarGrade((int)unit.BirthGrade, unit.Awaken, unit.PromoteCount);
    }

    private void ShowSkills(UnitBase unit)
    {
        var mana = unit.ActiveSkill;
        // Any difference counts, whether InitMp is above or below MaxMp.
        bool isSlowed = unit.InitMp != unit.MaxMp;
        _activeSkillLayout.Show(UnitSkill.Of(mana?.Level ?? 0, mana?.Data), UIUtils.GetSkillSpeedString((int)unit.MaxMp, unit is FieldUnit), isSlowed);

        // Most monsters just hit. That is worth a line only where somebody has written one.
        var blow = unit.HasSkill(ActiveSkillType.Normal, out var normal) ? UnitSkill.Of(normal.Level, normal.Data) : null;
        // One of the three texts is enough, for example a description without name or icon. A unit
        // without a normal skill has null here, which matches none of the patterns and is passed
        // on as null.
        _normalSkillLayout.Show(blow is { IconName.Length: > 0 } or { StrName.Length: > 0 } or { StrDesc.Length: > 0 } ? blow : null);
        _passive1SkillLayout.Show(GetPassive(unit, PassiveSkillType.Passive1));
        _passive2SkillLayout.Show(GetPassive(unit, PassiveSkillType.Passive2));
        _awakenSkillLayout.Show(GetPassive(unit, PassiveSkillType.Awaken));
    }

    private static UnitSkill? GetPassive(UnitBase unit, PassiveSkillType type) =>
        unit.PassiveSkills.Find(skill => skill.Type == type) is { } passive ? UnitSkill.Of(passive.Level, passive.Data) : null;

    /// <summary>Everything that the battle changes.</summary>
    private void ShowNow(UnitBase unit)
    {
        // Taken once and before the texts, so that what is written and what OnFrame compares with
        // are the same values.
        _shown = State.Of(unit);
        _leftTurnParent.SetActive(unit is FieldUnit);
        _leftTurn.Value = $"{_shown.Turn}";
        // The format "#" writes nothing at all for 0, here and for the defence below.
        _atk.Value = _shown.Atk.ToString("#", CultureInfo.InvariantCulture);
        _def.Value = _shown.Def.ToString("#", CultureInfo.InvariantCulture);
        // Only the current health is shortened: 250001 of 300000 reads 251k/300000.
        _hp.Value = $"{ToShortHp(_shown.Hp)}/{_shown.MaxHp}";
        // Attack and defence are measured against their base values, but the greatest health
        // against InitHp.
        ShowChange(_atkDif, _shown.Atk - unit[StatCategory.Base, StatType.Atk]);
        ShowChange(_defDif, _shown.Def - unit[StatCategory.Base, StatType.Def]);
        ShowChange(_hpDif, _shown.MaxHp - unit.InitHp);

        // ShowNow runs again at each change, so without this the effects would pile up in the
        // list.
        _statusEffectList.Clear();
        _statusEffectsLayout.SetActive(unit.IngStatusEffects.Count > 0);
        foreach (var effect in unit.IngStatusEffects.Values) _statusEffectList.AddElement<UIStatusEffectData>().Set(effect);
        // The height read in the next line has to include what was changed above, so the layout is
        // worked out first.
        LayoutPass.Run(_skills.GameObject);
        // A column of 100 gives a window of 342; one of 500 would give 742 and is held at 622.
        _window.Height = Math.Min(LeastHeight + _skills.Transform.Height, MostHeight);
    }

    private void ShowChange(Text text, long change)
    {
        // Hiding 0 also covers the format below, which would write a bare "+" for it. Otherwise 25
        // reads +25 and -7 reads -7.
        text.GameObject.SetActive(change != 0);
        text.Value = change.ToString("+#;-#", CultureInfo.InvariantCulture);
        text.Color = change < 0 ? _valueMinusDiff : _valuePlusDiff;
    }

    /// <summary>What is looked at in each frame, to see whether anything must be written anew.</summary>
    private readonly record struct State(int MetaId, long Hp, long MaxHp, long Atk, long Def, int Turn, int Effects)
    {
        public static State Of(UnitBase unit)
        {
            int effects = 0;
            // Folds each effect's id and Turn into one number, so an effect that comes, goes or
            // counts down shows up as a difference. Other changes within an effect do not. The
            // number is good only for comparing within one run, as HashCode is seeded anew for
            // each process.
            foreach (var (id, effect) in unit.IngStatusEffects) effects = HashCode.Combine(effects, id, effect.Turn);
            return new State(
                unit.MetaId, unit.CurrentHp, unit.MaxHp, unit[StatCategory.Current, StatType.Atk], unit[StatCategory.Current, StatType.Def],
                (unit as FieldUnit)?.CurrentTurn ?? 0, effects);
        }
    }
}
