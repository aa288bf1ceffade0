namespace Game.Ui;

/// <summary>Leads from a value of one enumeration to that of the same name in another.</summary>
public static class GlobalEnum
{
    /// <exception cref="ArgumentException">The other enumeration has no such name.</exception>
    public static TTo ConvertTo<TFrom, TTo>(TFrom e)
        where TFrom : struct, Enum
        where TTo : struct, Enum =>
        Enum.Parse<TTo>(Enum.GetName(e) ?? throw new ArgumentException($"{typeof(TFrom).Name} has no name for {e}.", nameof(e)), ignoreCase: true);
}
