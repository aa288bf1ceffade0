using QvEngine;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests;

/// <summary>A test in which what follows an <c>await</c> runs in a frame, as in the game, and never beside one.</summary>
public abstract class FramedTest : PackageTest
{
    private readonly SynchronizationContext? _before = SynchronizationContext.Current;
    private readonly BodyStart _bodyStart = new();

    protected FramedTest() => MainThread.Install();

    public override void Dispose()
    {
        _bodyStart.Dispose();
        base.Dispose();
        SynchronizationContext.SetSynchronizationContext(_before);
        GC.SuppressFinalize(this);
    }

    /// <summary>The empty stage of the interface, with its tables and somebody who plays.</summary>
    protected static void OpenStage(LocalizeType language = LocalizeType.ENG) => InterfaceStage.Show(static _ => { }, language);
}
