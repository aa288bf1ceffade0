namespace QvEngine;

/// <summary>Whose components a message reaches.</summary>
public enum Reach
{
    /// <summary>Those of the object alone.</summary>
    Own,

    /// <summary>Those of the object and of all above it.</summary>
    Parents,

    /// <summary>Those of the object and of all below it, hidden ones too.</summary>
    Children,
}
