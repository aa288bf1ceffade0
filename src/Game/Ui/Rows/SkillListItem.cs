using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows;

/// <summary>The sign of a skill.</summary>
public sealed class SkillListItem : ListItem
{
    [Bind] private Image _imgIcon;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        var skill = listItemData as SkillListItemData;
        GameObject.SetActive(skill is not null);
        _imgIcon.Sprite = AtlasService.GetUISkillIcon(skill?.IconName);
    }

    public sealed class SkillListItemData(string? iconName) : ListItemData
    {
        public string? IconName { get; } = iconName;
    }
}
