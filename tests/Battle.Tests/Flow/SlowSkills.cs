using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Battle.Tests.Flow;

/// <summary>Skills take their time, as they do on the screen.</summary>
internal sealed class SlowSkills : BattleShow
{
    /// <summary>For each part of a skill.</summary>
    public const int Frames = 60;

    /// <summary>Runs before a skill draws its colours.</summary>
    public Action? Drawing { get; init; }

    public override UIUnitBase CreateView(UnitBase unit) => new GameObject("Slow").Add<View>();

    public override IEnumerator DrawColors(UnitBase caster, BlockType from, BlockType to)
    {
        Drawing?.Invoke();
        return Pass();
    }

    private static IEnumerator Pass()
    {
        for (int i = 0; i < Frames; i++) yield return null;
    }

    private sealed class View : UIUnitBase
    {
        public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits) => Pass();
    }
}
