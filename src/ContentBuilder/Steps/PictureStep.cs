using ContentBuilder.Scenes;

namespace ContentBuilder.Steps;

/// <summary>Paints the backgrounds.</summary>
internal sealed class PictureStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content) => PictureBook.With(content).Select(picture =>
        new Job($"picture/{picture.Name}", output => output.Write($"picture/{picture.FileName}", PictureWriter.Paint(picture))) { IsStampedByUse = true, Files = picture.Files });
}
