/*
 * Fills the leader's icon and skill list from the same monster data, whenever the base class shows
 * this board and calls UpdateView.
 */
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent.Fields;

/// <summary>What the leader can do.</summary>
public sealed class AdventInfoBossTab : AdventInfoTabBase
{
    [Bind] private Image _imgIcon;
    [Bind] private AdventInfoBossSkill _skill;

    protected override void UpdateView(AdventFieldBossInfoContent.InfoData data)
    {
        _imgIcon.Sprite = AtlasService.GetAdventStageIcon(data.MonsterCustomData.Data.ResourceId);
        _skill.SetData(UIUtils.GetSkillDatas(data.MonsterCustomData));
    }
}
