/*
 * Shows every chunk in its own cell, first thrown and landed, then fired, then destroyed.
 * AddChunks comes first because GetFxChunk is asked for those chunks later.
 */
using System.Collections;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Routines;

namespace Showings.Effects;

/// <summary>The four stages of every hero's skill on the board.</summary>
public sealed class SkillEffectsPage : EffectPage
{
    /// <summary>
    /// Cutting at Max works as long as the values run from 0 without gaps.
    /// </summary>
    private static readonly QvPuzzleChunkType[] Chunks = Enum.GetValues<QvPuzzleChunkType>()[..(int)QvPuzzleChunkType.Max];

    protected override IEnumerator Play()
    {
        Factory.AddChunks(Chunks);
        Begin("Skills: thrown and landed");
        foreach (var chunk in Chunks)
        {
            var (x, y) = CellOf(chunk);
            // Row -1 lies just above the board, so the throws come in from outside.
            Factory.CreateChangeSpecialBlockMoveToTarget(chunk, At(3, -1), At(x, y), ColorAt(x, y));
            CallLater(0.2f, () => Factory.CreateChangeSpecialBlockDone(chunk, At(x, y)));
            yield return Wait.Seconds(0.1f);
        }

        yield return Wait.Seconds(0.7f);
        Begin("Skills: fired");
        foreach (var chunk in Chunks) Show(Factory.GetFxChunk(chunk)!.Execute, chunk);
        yield return Wait.Seconds(1);
        Begin("Skills: destroyed");
        foreach (var chunk in Chunks) Show(Factory.GetFxChunk(chunk)!.DestroyDone, chunk);
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// Three chunks to a row with a free cell between: chunk 4 lands on (3, 3). Eleven rows hold 15
    /// chunks.
    /// </summary>
    private static (int X, int Y) CellOf(QvPuzzleChunkType chunk) => (1 + (2 * ((int)chunk % 3)), 1 + (2 * ((int)chunk / 3)));

    private void Show(GameObject? template, QvPuzzleChunkType chunk)
    {
        var (x, y) = CellOf(chunk);
        Put(x, y, null);
        if (template != null) template.Copy(Layer).Transform.Position = At(x, y);
    }
}
