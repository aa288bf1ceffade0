using QvEngine;

namespace Game.Services.Assets;

/// <summary>Makes objects from the puzzle board's templates.</summary>
public static class QvTemplateUtil
{
    /// <summary>A copy of the layout "MatchModule/" + path. Null when it is missing or its root is no <typeparamref name="T"/>.</summary>
    public static T? GetTemplateInstanceComponent<T>(string path, GameObject? parent = null) where T : Component
    {
        var template = ResourceManager.LoadResource<T>("MatchModule/" + path, ResourceManager.Bundle.matchmodule);
        return template == null ? null : template.Copy(parent);
    }
}
