using System.Collections;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Puzzle;

/// <summary>
/// What a hero's skill does to the board. It makes its first change, answers the messages that lead to the next one, and leaves everything else to
/// the usual order: match and fall until nothing matches any more.
/// </summary>
internal abstract class FxPuzzleControllerBase(PuzzleSkill skill)
{
    /// <summary>Whether the skill has done its part. The player may go on when the board is at rest, too.</summary>
    public bool FinishedFx { get; protected set; }

    protected PuzzleSkill Skill { get; } = skill;

    protected QVPuzzleSystem Board => Skill.StageManager.Match3GameSystem;

    protected BlockType CasterColor => IngameUtil.FromColorTypeToBlockType(Skill.Caster.ColorType);

    protected SkillSource Source
    {
        get
        {
            var center = Skill.Caster.UI.CenterPos;
            return new SkillSource { ChunkType = ChunkType, CreatedEntityId = Skill.EntityId, StartWorldPosition = new QVVector3(center.X, center.Y, 0) };
        }
    }

    /// <summary>The look of what flies to the blocks.</summary>
    protected virtual QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Normal;

    /// <returns>Null for a function that does nothing to the board.</returns>
    public static FxPuzzleControllerBase? Create(PuzzleSkill skill) => skill.Function.Data.FunctionType switch
    {
        FunctionType.PuzzleSplashDamageNormalPct => new CannoneerPuzzleController(skill),
        FunctionType.PuzzleDamageNormalPct => new BombardierPuzzleController(skill),

        // Snow leaves something on those whom it hits.
        FunctionType.PuzzleGatlingGun when skill.Function.StatusEffectSets.Length > 0 => new SnowGunnerPuzzleController(skill),
        FunctionType.PuzzleGatlingGun => new GunnerPuzzleController(skill),
        FunctionType.PuzzleEnhancedGatlingGun => new LaserGunnerPuzzleController(skill),
        FunctionType.PuzzleAddMissileBlockAndDestroy => new RocketeerPuzzleController(skill),
        FunctionType.PuzzleChangeRandomBlockColor => new AlchemistPuzzleController(skill),
        FunctionType.PuzzleDevilArrowBlock => new ArcherPuzzleController(skill),
        FunctionType.PuzzleAddBlockReinforceAndDestroy => new TricksterPuzzleController(skill),
        FunctionType.PuzzleBlockReinforceAndAutoMatch => new ZuroPuzzleController(skill),
        FunctionType.PuzzleVenakaVerticalHorizontalBlock => new VenakaPuzzleController(skill),
        FunctionType.PuzzlePurpleWitchBlock => new WitchPuzzleController(skill),
        FunctionType.PuzzleSoldierBlock => new MarshalPuzzleController(skill),
        FunctionType.BoardShuffleManaHeal => new ForceShufflePuzzleController(skill),
        _ => null,
    };

    /// <summary>What comes before the first change.</summary>
    public virtual IEnumerator Prepare()
    {
        yield break;
    }

    /// <summary>Makes the first change.</summary>
    public abstract void Begin();

    /// <returns>Whether the skill has asked for the next phase itself.</returns>
    public virtual bool Answer(QVMessagePacket packet) => false;

    /// <summary>Nothing matches any more, and the player goes on.</summary>
    public virtual void End() => FinishedFx = true;

    /// <summary>A value of the skill as a whole number. A half goes to the even one.</summary>
    protected int Round(int value, float factor = 1) => (int)MathF.Round(Skill.Function.Values[value] * factor);

    /// <summary>Changes a number of ordinary blocks.</summary>
    /// <param name="from">None for those of any colour.</param>
    protected void ChangeBlocks(BlockType from, int count, SkillBlock block) => Board.ChangeBlocksInNormalBlockType(from, count, block, Source);

    /// <summary>Destroys all blocks with certain extensions, the nearest to a cell first.</summary>
    protected void DestroyBlockExtAll(QVCoordinate center, params BlockTypeExt[] extTypes) =>
        Board.Process_DestroySameExtBlocksAll(extTypes, center, destroyInterval: 0.16f, destroyIntervalAcc: 0.008f);

    protected QVCoordinate GetBoardCenter() => new(Board.BoardSizeX / 2, Board.BoardSizeY / 2);
}
