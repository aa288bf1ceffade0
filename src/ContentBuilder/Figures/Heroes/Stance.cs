namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// How a hero stands. Arms: degrees from hanging, positive to the right, where the figure looks; the forearms count from the upper arms.
/// Gear and Off: lean of the held things, positive to the right. Apart: how far the feet stand from each other.
/// </summary>
internal readonly record struct Stance(float Arm, float Fore, float Gear, float Arm2, float Fore2, float Off = 0, float Tilt = 0, float Lean = 0, float Apart = 0)
{
    /// <summary>Weapon before the body, the other arm loose.</summary>
    public static readonly Stance Ready = new(48, 22, 28, -34, -12);
}
