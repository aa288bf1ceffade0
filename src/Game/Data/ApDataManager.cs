using QvEngine;

namespace Game.Data;

/// <summary>Energy and its like, which refill with time.</summary>
public sealed partial class ApDataManager : Component
{
}
