using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Custom;

namespace Game.Ui.Rows;

/// <summary>Something that an opponent can do: its sign, its name, and what it does in as many lines as that takes.</summary>
public sealed class SkillInfoListItem : ListItem<SkillInfoListItem.InfoListItemData>
{
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;

    /// <summary>What the skill leaves behind on others.</summary>
    [Bind] private Image[] _imgStatusIcons = [];

    public enum SkillType
    {
        None,
        Active,
        Normal,
        Passive,
    }

    protected override void Show(InfoListItemData skill)
    {
        _imgIcon.Sprite = AtlasService.GetUISkillIcon(skill.IconName);
        _txtTitle.Value = LocalText.GetString(skill.SkillDesc);
        _txtName.Value = LocalText.GetString(skill.Name);
        _txtDesc.Value = string.IsNullOrEmpty(skill.Desc) ? "" : UIUtils.GetPassiveString(skill.Desc, skill.Functions);
        var effects = skill.Functions.SelectMany(static function => function.StatusEffectSets).Select(static effect => effect.Id).Distinct().ToList();
        Slots.Fill(_imgStatusIcons, effects, static (icon, id) => icon.Sprite = AtlasService.GetStatusIcon(MetaTableManager.StatusEffectCustomRepository.Get(id).Data.IconName));
    }

    public sealed class InfoListItemData : ListItemData
    {
        public InfoListItemData(ActiveSkillCustomData skill, SkillType type) =>
            (IconName, Name, Desc, Functions, SkillDesc) = (skill.Data.IconName, skill.Data.StrName, skill.Data.StrDesc, skill.Functions, TitleOf(type, 0));

        /// <param name="num">Which of the passive skills it is, from 1.</param>
        public InfoListItemData(PassiveSkillCustomData skill, SkillType type, int num) =>
            (IconName, Name, Desc, Functions, SkillDesc) = (skill.Data.IconName, skill.Data.StrName, skill.Data.StrDesc, skill.Functions, TitleOf(type, num));

        public string? IconName { get; }

        /// <summary>A key, as the next one.</summary>
        public string? Name { get; }

        public string? Desc { get; }

        public SkillFunctionCustomData[] Functions { get; }

        /// <summary>The key of what kind of skill it is.</summary>
        public string SkillDesc { get; }

        private static string TitleOf(SkillType type, int num) => type switch
        {
            SkillType.Active => "Unit_Tooltip_Skill_Title_Active",
            SkillType.Normal => "Unit_Tooltip_Skill_Title_NormalAttack",
            SkillType.Passive => $"Unit_Tooltip_Skill_Title_Passive{num}",
            _ => "",
        };
    }
}
