namespace QvEngine.Drawing;

/// <summary>What a <see cref="DrawStep"/> does.</summary>
internal enum StepKind
{
    Triangles,

    /// <summary>What follows is painted apart and then laid over the picture.</summary>
    BeginLayer,

    /// <summary>Like <see cref="BeginLayer"/>, but in the end only what it covers stays of the layer around it.</summary>
    BeginShape,

    /// <summary>Like <see cref="BeginLayer"/>, but in the end what it covers is taken out of the layer around it.</summary>
    BeginHoles,

    EndLayer,
}
