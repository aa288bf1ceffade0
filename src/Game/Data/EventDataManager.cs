using QvEngine;

namespace Game.Data;

/// <summary>The events that run.</summary>
public sealed partial class EventDataManager : Component
{
}
