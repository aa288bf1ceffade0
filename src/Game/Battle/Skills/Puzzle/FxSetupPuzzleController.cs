using System.Collections;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvMetaTable.Custom;

namespace Game.Battle.Skills.Puzzle;

/// <summary>
/// Puts blocks on the board that fire for the hero. They outlive the skill, so this listens until the battle ends: the last shot of a block may be
/// under way when the block has gone.
/// </summary>
internal abstract class FxSetupPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    /// <summary>The kind of block that the skill installs.</summary>
    protected abstract BlockTypeExt ExtType { get; }

    public sealed override void Begin()
    {
        Board.MessageDelivery.RegistReceiver<QVMsgBlockExecute>(OnBlockExecute);
        Install();
    }

    protected abstract void Install();

    /// <summary>The hits of one shot. They have been applied.</summary>
    protected abstract List<HitInfo> Shoot(QVCoordinate cell);

    protected virtual void OnShot() { }

    /// <summary>Lets a function of the skill act. Nobody strikes back at a block.</summary>
    protected List<HitInfo> Apply(SkillFunctionCustomData function, IReadOnlyList<UnitBase> targets) =>
        IngameUtil.ApplyFunction(Skill.Caster, HitRecord.UnitSkill, function, targets, ignorePost: true);

    private void OnBlockExecute(QVMsgBlockExecute shot)
    {
        if (shot.createEntityID != Skill.EntityId || shot.BlockTypeExt != ExtType || shot.Block == null || Skill.StageManager.Ended) return;
        try
        {
            bool hasTarget = !Skill.StageManager.TeamManager.IsAllDead(Skill.Caster.OppositeTeamType);
            var hits = hasTarget ? Shoot(shot.Block.GetCoord()) : [];
            Skill.StageManager.RunBlockFx(ShowShot(shot, hits));
        }
        finally
        {
            OnShot();
        }
    }

    private IEnumerator ShowShot(QVMsgBlockExecute shot, List<HitInfo> hits)
    {
        if (hits.Count == 0) yield break;
        yield return Skill.StageManager.Show.BlockShot(Skill.Caster, shot, hits);
        Skill.StageManager.RunDeadFx();
    }
}
