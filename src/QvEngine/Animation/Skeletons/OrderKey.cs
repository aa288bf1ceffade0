namespace QvEngine.Animation.Skeletons;

/// <summary>From this time on some slots are drawn elsewhere: each one right over another one, after the moves before it.</summary>
internal readonly record struct OrderKey(float Time, (int Slot, int Over)[] Moves);
