using Game.Ui.Rows.Heroes;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Custom;

namespace Game.Features.Heroes;

/// <summary>What awakening takes, and which skill it brings.</summary>
public sealed class HeroDetailAwaken : HeroDetailObjectBase
{
    [Bind] private HeroDetailAwakenInfo _info;
    [Bind] private HeroUpConsumeListItem[] _costs = [];
    [Bind] private Button _btnAwaken;

    public void Show(AwakenData data)
    {
        Show();
        _info.SetData(data.Skill);
        _btnAwaken.LooksEnabled = HeroUpConsumeListItem.Show(_costs, data.Costs);
    }

    protected override void OnStarted() => _btnAwaken.Clicked += () =>
    {
        if (_btnAwaken.LooksEnabled) _content.OnAwaken();
        else HeroUpConsumeListItem.TellMissing(_costs);
    };

    public sealed record AwakenData(List<HeroUpConsumeListItem.HeroUpConsumeListItemData> Costs, PassiveSkillCustomData? Skill);
}
