namespace QvEngine.Animation.Skeletons;

/// <summary>
/// A name that a slot can show. Animations and slots count with these; which attachment stands behind one is said by the skin, so that
/// figures with other pictures share their animations.
/// </summary>
internal readonly record struct Look(int Slot, string Name);
