using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Custom;
using QvValues;

namespace Game.Ui.Tooltips;

/// <summary>A skill with its sign, its level and what it does.</summary>
public sealed class UnitSkillView : ContentViewBase
{
    private const int FullLevel = 9;

    [Bind] private Image _imgIcon;
    [Bind] private Text _txtSkillLevel;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtSkillSpeed;
    [Bind] private Color _fullLevelColor;
    [Bind] private Color _speedColor;
    [Bind] private Color _changedSpeedColor;

    /// <summary>Without a skill the row takes no room.</summary>
    /// <param name="isSpeedChanged">Whether the battle has made the skill slower or faster than it is.</param>
    public void Show(UnitSkill? skill, string speed = "", bool isSpeedChanged = false)
    {
        GameObject.SetActive(skill is not null);
        if (skill is null) return;
        _imgIcon.Sprite = AtlasService.GetUISkillIcon(skill.IconName);
        _txtSkillLevel.Value = $"{skill.Level}";
        _txtSkillLevel.Color = skill.Level >= FullLevel ? _fullLevelColor : Color.White;
        _txtName.Value = LocalText.GetString(skill.StrName);
        _txtDesc.Value = FunctionDescFormat.GetPassiveString(skill.StrDesc, skill.Functions, MetaTableManager.StringCustomRepository);
        _txtSkillSpeed.Value = speed;
        _txtSkillSpeed.Color = isSpeedChanged ? _changedSpeedColor : _speedColor;
    }
}
