using System.Numerics;
using Game.Board.Events;
using QvCore.Puzzle.Common;

namespace Game.Board.Processors.Destruction;

/// <summary>A glowing sphere that sends a bolt to every block of a list, each at its time, and stays until they have burst.</summary>
internal abstract class LightningProcessor(BlockTypeExt sphere) : ProcessorOf<LightningData>
{
    /// <summary>Beyond the time of the latest bolt. Counted from that bolt on, both give its block time to burst.</summary>
    private const float EndDelay = 0.45f;

    /// <summary>The sphere stays until its last bolt has gone out.</summary>
    private const float BoltSeconds = 0.12f;

    protected override void Do_StartDirect()
    {
        WaitEndTime = EndDelay;
        foreach (var target in Data.Blocks) WaitEndTime = Math.Max(WaitEndTime, target.DirectingTime + EndDelay);
        Effects.CreateBlockCandyLightningSphere(Data.BlockType, sphere, WorldPosition(Data.Origin), QvPuzzleUtil.CalcCandyLightningDuration(Data.Blocks.Count) + BoltSeconds);
    }

    protected override void Do_Update()
    {
        List<BlockSnapshot> targets = Data.Blocks;
        if (targets.Count == 0)
        {
            base.Do_Update();
            return;
        }

        int waiting = 0;
        for (int i = 0; i < targets.Count; i++)
        {
            if (targets[i].DirectingTime <= UpdateTime) Strike(WorldPosition(targets[i].Coord));
            else targets[waiting++] = targets[i];
        }

        targets.RemoveRange(waiting, targets.Count - waiting);

        // The wait counts from the last bolt.
        if (waiting == 0) ResetUpdateTime();
    }

    private void Strike(Vector2 target)
    {
        Effects.CreateBlockCandyLightning(target, WorldPosition(Data.Origin));
        Effects.CreateBlockCandyLightningHit(target, false, Tuning.m_CandyBlockDestroyDelayTime);
    }
}
