using System.Numerics;

namespace QvEngine.Input;

/// <summary>Lets touches through some places of the graphic on the same object.</summary>
public interface ITouchFilter
{
    /// <summary>Whether a touch at this point of the screen ends here. Asked only inside the graphic's rectangle.</summary>
    bool Catches(Vector2 point);
}
