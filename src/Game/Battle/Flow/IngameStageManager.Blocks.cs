using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>Blocks that go strike the enemies above them and give mana to the heroes of their colour.</content>
public partial class IngameStageManager
{
    /// <summary>The width of the enemies' field in the units of their places.</summary>
    private const float FieldWidth = 2 * QvPuzzleDefines.INGAME_BOARD_SIZE_X;

    private const int OneColumn = 2;
    private const int TwoColumns = 4;

    /// <summary>A column of the board in the units of the field. Wide boards have narrower ones.</summary>
    internal float ColumnWidth => FieldWidth / Match3GameSystem.BoardSizeX;

    /// <summary>The share by which the stage weakens the heroes.</summary>
    private float _levelGapRate;

    public float CorrectLevelGap() => _levelGapRate;

    /// <param name="mobStandardLv">The level that the stage expects of the player's team.</param>
    protected void SetLevelGapConst(int mobStandardLv)
    {
        var constants = Tables.ConstantRepository;
        float above = mobStandardLv - TeamManager.GetUnitMedianLv(TeamType.Card) - constants.GetFloat(ConstantKeys.ConstFactorLevelGapStart);
        float rate = (above + 1) * constants.GetFloat(ConstantKeys.ConstFactorLevelGapDamageRate);
        _levelGapRate = above < 0 ? 0 : Math.Clamp(rate, 0, constants.GetFloat(ConstantKeys.ConstFactorLevelGapDamageRateLimit));
    }

    internal void ProcessBlockDestroyAttackProcess(List<QFBlockDestroyProcess> processes)
    {
        foreach (var process in processes)
        {
            var hits = ComposeHit(process);
            Apply(hits);
            AddBlockMana(process.BlockType, process.BlockTypeExt, process.DamageType == BlockCategory.Line2x2, hits.Count > 0, process.CoordX, process.CoordY, process.FireDelay);
            _blockFxThread.Run(Show.BlockAttack(process, hits));
        }
    }

    private List<BlockHitInfo> ComposeHit(QFBlockDestroyProcess process)
    {
        var (_, attackers, accuracy, colorRate) = TeamManager.ElementalAttribute(process.BlockType);
        var attack = new BlockAttack(process.BlockType, process.BlockTypeExt, process.DamageType, process.DestroyReason, process.CoordX, attackers);
        int combo = Match3GameSystem.CurrComboCount;
        bool givesMana = !PuzzleProcessing;
        switch (process.DamageType)
        {
            case BlockCategory.ButterflyHeal:
                return Hit.CreateButterflyBlockHit(process.BlockType, process.CoordX, GetTargetUnits(process.CoordX, OneColumn));
            case BlockCategory.EggHeal:
                return Hit.CreateEggBlockHit(process.BlockType, process.CoordX, GetTargetUnits(process.CoordX, OneColumn));
        }

        List<BlockHitInfo> hits;
        if (process.DamageType is BlockCategory.Missile or BlockCategory.DevilArrow)
        {
            var target = GetTargetInfo(0, 0).Enemy;
            hits = process.DamageType == BlockCategory.Missile
                ? Hit.CreateMissileBlockHit(attack, accuracy, colorRate, TeamManager.GetMissileDmgRateFromCardTeam(), [target], givesMana, combo)
                : Hit.CreateArrowBlockHit(attack, accuracy, colorRate, process.ReinforceVal, [target], givesMana, combo);

            // It still flies, but the fallen cannot be hurt.
            if (target.IsHpZero && hits[0].FunctionOutputs[0] is FunctionDamage damage) damage.Damage = 0;
        }
        else
        {
            hits = process.DamageType == BlockCategory.Line2x2
                ? Hit.Create2X2BlockHit(attack, accuracy, process.ReinforceVal, colorRate, GetTargetUnits(process.CoordX, TwoColumns), givesMana, combo)
                : Hit.CreateBlockHit(attack, accuracy, process.ReinforceVal, colorRate, GetTargetUnits(process.CoordX, OneColumn), givesMana, combo);
        }

        PrePostProcess(hits, attackers);
        return hits;
    }

    private void OnSpecialBlockPang(QVMsgOnSpecialPang stripe)
    {
        switch (stripe.eSpecialRenderType)
        {
            case QvPuzzleRenderProcessorType.ProcessSpecialBlock_Horiziontal:
                ProcessSpecialBlock(stripe, stripe.BlockTypeExt, EBlockDestroyReason.Horizontal, seconds: 0.3f);
                break;
            case QvPuzzleRenderProcessorType.ProcessSpecialBlock_Vertical:
                ProcessSpecialBlock(stripe, stripe.BlockTypeExt, EBlockDestroyReason.Vertical);
                break;
            case QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeStripe:
                ProcessSpecialBlock(stripe, BlockTypeExt.Vertical, EBlockDestroyReason.Stripe_Horizontal_Vertical);
                ProcessSpecialBlock(stripe, BlockTypeExt.Horizontal, EBlockDestroyReason.Stripe_Horizontal_Vertical);
                break;
            case QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeColorGem_Horiziontal:
                for (int i = -1; i <= 1; i++) ProcessSpecialBlock(stripe, BlockTypeExt.Horizontal, EBlockDestroyReason.BigStripe_ColorGem, addedY: i, seconds: 0.8f);
                break;
            case QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeColorGem_Vertiacal:
                for (int i = -1; i <= 1; i++) ProcessSpecialBlock(stripe, BlockTypeExt.Vertical, EBlockDestroyReason.BigStripe_ColorGem, addedX: i);
                break;
        }
    }

    private void ProcessSpecialBlock(
        QVMsgOnSpecialPang stripe, BlockTypeExt extType, EBlockDestroyReason reason, int addedX = 0, int addedY = 0, float seconds = 0)
    {
        (int x, int y) = (stripe.nCordinateX + addedX, stripe.nCordinateY + addedY);
        var (_, attackers, accuracy, colorRate) = TeamManager.ElementalAttribute(stripe.eBlockType);
        var attack = new BlockAttack(stripe.eBlockType, extType, BlockCategory.Normal, reason, x, attackers);
        bool isOfSkill = extType is BlockTypeExt.VenakaHorizontal or BlockTypeExt.VenakaVertical;
        var hits = Hit.CreateStraightBlockHit(
            attack, accuracy, colorRate, GetStraightTargetUnits(x, extType), PuzzleProcessing, isOfSkill ? stripe.Value03 * 0.01f : 1);
        PrePostProcess(hits, attackers);

        // The light of a row comes from the right.
        if (extType is BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal) hits.Reverse();
        Apply(hits);
        AddBlockMana(stripe.eBlockType, extType, isSquare: false, hits.Count > 0, x, y);
        _blockFxThread.Run(Show.StripeAttack(attack, y, stripe.fDelay + seconds, hits));
    }

    private void PrePostProcess(List<BlockHitInfo> hits, List<UnitBase> attackers)
    {
        foreach (var hit in hits)
        {
            IngameUtil.PreFunction(hit);
            foreach (var attacker in attackers)
            {
                if (!attacker.IsHpZero) IngameUtil.PostFunction(hit, attacker);
            }
        }
    }

    private void Apply(List<BlockHitInfo> hits)
    {
        foreach (var hit in hits)
        {
            hit.ApplyFunction();
            Record(HitRecord.UnitNormal, hit);
            foreach (var added in hit.AddedHits) Record(HitRecord.UnitNormal, added.Hit);
            foreach (var back in hit.CasterHits) Record(HitRecord.UnitNormal, back.Hit);
        }
    }

    /// <summary>The enemies who stand above some columns, as far as they are in front.</summary>
    private List<UnitBase> GetTargetUnits(int x, int width)
    {
        var above = GetThroughTargetUnits(x, width);
        int front = above.Count > 0 ? Math.Min(above.Min(GetRow), Match3GameSystem.BoardSizeY) : 0;
        return above.FindAll(unit => GetRow(unit) == front);

        static int GetRow(UnitBase unit) => (int)((FieldUnit)unit).Volume.Center.Y;
    }

    private List<UnitBase> GetThroughTargetUnits(int x, int width)
    {
        (float from, float to) = (x * ColumnWidth, (x + (width * 0.5f)) * ColumnWidth);
        return TeamManager.GetAliveUnits(TeamType.Field).FindAll(
            unit => unit is FieldUnit { Volume: var volume } && Math.Max(volume.X, from) < Math.Min(volume.MaxX, to) && volume.Height > 0);
    }

    private List<UnitBase> GetStraightTargetUnits(int x, BlockTypeExt extType) => extType switch
    {
        BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal => TeamManager.GetAliveUnits(TeamType.Field),
        BlockTypeExt.Vertical or BlockTypeExt.VenakaVertical => GetThroughTargetUnits(x, OneColumn),
        _ => [],
    };

    /// <param name="delay">Seconds until the block is seen to strike.</param>
    private void AddBlockMana(BlockType blockType, BlockTypeExt extType, bool isSquare, bool hasHit, int x, int y, float delay = 0) =>
        TeamManager.AddMana(GetAddedMana(hasHit, isSquare, extType), blockType, Show.GetCellPos(x, y), delay);

    /// <summary>More with every step of a cascade, less when the block has hit nobody.</summary>
    private int GetAddedMana(bool hasHit, bool isSquare, BlockTypeExt extType)
    {
        if (BattleState != eBattleState.Matching || extType is BlockTypeExt.ButterFly or BlockTypeExt.Egg) return 0;
        var constants = Tables.ConstantRepository;
        float comboFactor = MathF.Pow(constants.GetFloat(ConstantKeys.ConstFactorBlockManaChargeComboRate), Match3GameSystem.CurrComboCount);

        // The product is rounded, not the factor: how hard the stages are is weighed by that.
        float mana = MathF.Ceiling(constants.GetInt(ConstantKeys.ConstFactorBlockManaCharge) * (isSquare ? 4 : 1) * comboFactor);
        if (!hasHit) mana = MathF.Ceiling(constants.GetFloat(ConstantKeys.ConstFactorDisappearedBlockManaChargeRate) * mana);
        if (extType == BlockTypeExt.Vertical) mana = MathF.Ceiling(constants.GetFloat(ConstantKeys.ConstFactorGimmickBlockVerticalDmg) * mana);
        if (extType == BlockTypeExt.Horizontal) mana = MathF.Ceiling(constants.GetFloat(ConstantKeys.ConstFactorGimmickBlockHorizontalDmg) * mana);
        return (int)mana;
    }
}
