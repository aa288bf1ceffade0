using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Ui.Tooltips;

/// <summary>Everything about an opponent. It is read for a while, so it stays until it is closed.</summary>
public sealed class UnitInfoTooltip : TooltipBase
{
    private const float LongestSkills = 620;

    [Bind] private Image _imgClassBg;
    [Bind] private Image _imgClassIcon;
    [Bind] private Text _txtName;
    [Bind] private UIStarGrade _uiStarGrade;
    [Bind] private Text _txtAtk;
    [Bind] private Text _txtDef;
    [Bind] private Text _txtHp;
    [Bind] private ScrollView _scrollSkills;
    [Bind] private Column _skills;
    [Bind] private UnitSkillView _activeSkillInfo;
    [Bind] private UnitSkillView _normalSkillInfo;
    [Bind] private UnitSkillView[] _passiveSkillInfos = [];

    public void Show(UnitDataBase unit, TooltipPivotType pivotType)
    {
        if (unit is UnitInfoData hero)
        {
            var row = hero.GetUnitData();
            ShowHead(row.StrName, row.ColorType, row.ClassType, row.BirthGrade, hero.IsAwaken, hero.PromoteCount);
        }
        else if (unit is MonsterInfoData monster)
        {
            var row = monster.GetMonsterData();
            ShowHead(row.StrName, row.ColorType, row.ClassType, BirthGrade.None, false, 0);
        }

        _txtAtk.Value = Write(unit.GetStat(StatType.Atk));
        _txtDef.Value = Write(unit.GetStat(StatType.Def));
        _txtHp.Value = Write(unit.GetStat(StatType.Hp));
        _activeSkillInfo.Show(unit.ManaSkill, UIUtils.GetSkillSpeedString((int)unit.GetStat(StatType.Mp), unit is UnitInfoData));
        _normalSkillInfo.Show((unit as MonsterInfoData)?.NormalSkill);
        for (int i = 0; i < _passiveSkillInfos.Length; i++) _passiveSkillInfos[i].Show(unit.GetPassiveSkill((PassiveSkillType)i));

        GameObject.SetActive(true);
        LayoutPass.Run(_skills.GameObject);
        _scrollSkills.Transform.Height = Math.Min(_skills.Transform.Height, LongestSkills);
        _scrollSkills.Offset = default;
        Show(pivotType);
    }

    private static string Write(long value) => value.ToString("n0", CultureInfo.InvariantCulture);

    private void ShowHead(string? strName, ColorType color, ClassType role, BirthGrade grade, bool isAwaken, int promoteCount)
    {
        _imgClassBg.Sprite = AtlasService.GetUnitInfoClassBg(color);
        _imgClassIcon.Sprite = AtlasService.GetUnitInfoClass(role);
        _txtName.Value = LocalText.GetString(strName);
        _uiStarGrade.SetActive(grade != BirthGrade.None);
        _uiStarGrade.SetStarGrade((int)grade, isAwaken, promoteCount);
    }
}
