using ContentBuilder.Scenes;

namespace ContentBuilder.Steps;

/// <summary>Paints the backgrounds.</summary>
internal sealed class PictureStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content) => PictureBook.With(content).Select(picture =>
        new Job($"picture/{picture.Name}", output => PictureWriter.Write(picture, output)) { IsStampedByUse = true, Files = picture.Files });
}
