using System.Collections;
using Game.Services;
using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Draws two colours and turns all blocks of the one into the other.</summary>
internal sealed class AlchemistPuzzleController : FxPuzzleControllerBase
{
    private readonly BlockType _from;
    private readonly BlockType _to;

    public AlchemistPuzzleController(PuzzleSkill skill)
        : base(skill)
    {
        BlockType[] colors = [BlockType.Red, BlockType.Green, BlockType.Blue, BlockType.Purple, BlockType.Yellow];
        Util.Shuffle(skill.StageManager.Dice, colors);
        (_from, _to) = (colors[0], colors[1]);
    }

    public override IEnumerator Prepare() => Skill.StageManager.Show.DrawColors(Skill.Caster, _from, _to);

    public override void Begin() => Board.ChangeBlockSameColor(_from, _to, Source);
}
