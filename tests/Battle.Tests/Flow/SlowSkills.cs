using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvEngine;

namespace Battle.Tests.Flow;

/// <summary>Skills take their time, as they do on the screen.</summary>
internal sealed class SlowSkills : BattleShow
{
    private const int Frames = 60;

    public override UIUnitBase CreateView(UnitBase unit) => new GameObject("Slow").Add<View>();

    private sealed class View : UIUnitBase
    {
        public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
        {
            for (int i = 0; i < Frames; i++) yield return null;
        }
    }
}
