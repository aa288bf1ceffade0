/*
 * Shows a list of skills, one row per entry; the row callback keeps hold of the given list, so it
 * should not be changed afterwards.
 */
using Game.Ui;
using Game.Ui.Rows;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Fields;

/// <summary>What an opponent can do, one below the other.</summary>
public sealed class AdventInfoBossSkill : ContentViewBase
{
    [Bind] private ListView _skills;

    public void SetData(List<SkillInfoListItem.InfoListItemData> skills)
    {
        _skills.Init<SkillInfoListItem>(skills.Count, (row, index) => row.UpdateView(skills[index]));
        _skills.Refill();
    }
}
