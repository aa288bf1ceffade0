using System.Diagnostics.Tracing;
using QvEngine;

namespace Game.Tests;

/// <summary>
/// Gives a test's body the frame's context. xunit puts one of its own in place for the body and, before it disposes of the test, waits for
/// all that was handed to it. What another thread hands over after the last frame would never run, and the whole project would stand still.
/// </summary>
internal sealed class BodyStart : EventListener
{
    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name == "xUnit.TestEventSource") EnableEvents(eventSource, EventLevel.Informational);
    }

    /// <summary>Called by the test's own thread, right before the body.</summary>
    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        if (eventData.EventName == "TestStart") MainThread.Install();
    }
}
